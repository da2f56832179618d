// A typed identifier keeps one kind of number from being passed as another; on the wire it is that number.
[Identifier<ulong>] public partial struct AccountUid;
[Identifier<ulong>] public partial struct ChannelUid;
[Identifier<ulong>] public partial struct CharacterUid;
[Identifier<long>] public partial struct EventId;
[Identifier<long>] public partial struct ExpValueType;
[Identifier<ulong>] public partial struct GuardianUid;
[Identifier<ulong>] public partial struct GuildUid;
[Identifier<int>] public partial struct HealthPoint;
[Identifier<int>] public partial struct ItemId;
[Identifier<ulong>] public partial struct ItemUid;
[Identifier<ulong>] public partial struct MWalletExchangeToCostUid;
[Identifier<ulong>] public partial struct MWalletExchangeToTokenUid;
[Identifier<ulong>] public partial struct MWalletNFTUid;
[Identifier<ulong>] public partial struct MailUid;
[Identifier<int>] public partial struct NetworkSceneId;
[Identifier<ulong>] public partial struct TradeUid;
