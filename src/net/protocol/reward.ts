export * from '../../core/reward';
