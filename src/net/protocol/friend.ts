import { unused } from './schema';

export const friend = {
  MyFriend_List: unused('MyFriend.ListCompress'),
  MyFriend_ApplyList: unused('MyFriend.ApplyListCompress'),
  MyFriend_ApplyTo: unused('MyFriend.ApplyTo'),
  MyFriend_ApplyStatus: unused('MyFriend.ApplyStatus'),
  MyFriend_Del: unused('MyFriend.Del'),
  MyFriend_Apply: unused('MyFriend.Apply'),
  MyFriend_MsgSend: unused('MyFriend.MsgSend'),
  MyFriend_MsgNumList: unused('MyFriend.MsgNumList'),
  MyFriend_MsgList: unused('MyFriend.MsgList'),
  MyFriend_RecMessage: unused('MyFriend.RecMessage'),
  MyFriend_Recommend: unused('MyFriend.Recommend'),
  SysMsg_List: unused('SysMsg.List'),
  SysMsg_RecAwards: unused('SysMsg.RecAwards'),
};
