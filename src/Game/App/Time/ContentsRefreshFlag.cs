namespace Game;

/// <summary>What may be refreshed for free once a day.</summary>
[Flags]
public enum ContentsRefreshFlag : ulong
{
    None = 0,
    FreeRefreshShop = 1,
    FreeRefreshGuildShop = 2,
    RefreshMission = 4,
}
