/// <summary>What changed among friends.</summary>
public enum eFriendUpdateType : byte
{
    /// <summary>
    /// Zero means no change, and an unset field reads as None.
    /// </summary>
    None = 0,
    InviteRequest = 1,
    InviteCancel = 2,
    AcceptApproval = 3,
    AcceptReject = 4,
    FriendCancel = 5,
    FriendLevelUp = 6,
}
