export * from '../../core/serverRecords';
