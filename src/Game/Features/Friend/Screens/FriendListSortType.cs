namespace Game;

public partial class UIFriendPage
{
    public enum FriendListSortType
    {
        CharacterAsc = 0,
        CharacterDsc = 1,

        /// <summary>Who is online first, then whoever was there last.</summary>
        OnlineTimeAsc = 2,
        OnlineTimeDsc = 3,
    }
}
