import { unused } from './schema';

export const prop = {
  Account_EditAvatarBox: unused('Account.EditAvatarBox'),
  Account_EditHeadPortrait: unused('Account.EditHeadPortrait'),
  Prop_Use: unused('Prop.Use'),
  Prop_Buy: unused('Prop.Buy'),
  Prop_Change: unused('Prop.Change'),
  Prop_EditSiteNo: unused('Prop.EditSiteNo'),
  Prop_Shop: unused('Prop.ShopCompress'),
  Prop_Show: unused('Prop.Show'),
  Prop_MyList: unused('Prop.MyList'),
  Prop_FragInfo: unused('Prop.FragInfo'),
  Prop_FragReset: unused('Prop.FragReset'),
  Prop_FragGroup: unused('Prop.FragGroup'),
  Prop_BuyStamina: unused('Prop.BuyStamina'),
  Prop_Upgrade: unused('Prop.Upgrade'),
  Prop_UseCoin: unused('Prop.UseCoin'),
  Prop_TakeOff: unused('Prop.TakeOff'),
  SynDdec_Show: unused('SynDec.SynthesisShow'),
  SynDdec_DecompositionShow: unused('SynDec.DecompositionShow'),
  SynDdec_Synthesis: unused('SynDec.Synthesis'),
  SynDdec_Decomposition: unused('SynDec.Decomposition'),
};
