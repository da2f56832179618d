namespace Service;

/// <summary>What a row of the store holds. The numbers stand in files, so they stay.</summary>
internal enum Part : byte
{
    Numbers = 0,
    Account = 1,
    Shared = 2,
    Character = 10,
    Mails = 11,
    Friends = 12,
    GuildOfCharacter = 13,
    Whispers = 14,
    ChatUses = 19,
    Guild = 20,
    FormerMember = 21,
    MineWar = 22,
    ReachedLevel = 30,
    EventRanking = 40,
    Coupons = 41,
    Barter = 50,
    Pvp = 60,
    Race = 70,
    RaceDay = 71,
    Ranking = 80,
    Bosses = 81,
    Listing = 90,
    TradeLog = 91,
    Wallet = 92,
}
