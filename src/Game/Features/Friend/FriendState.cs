using DB.game.friend;
using MultiGame;

namespace Game;

/// <summary>What is known of the friends of the character in play.</summary>
internal sealed class FriendState
{
    public Friends? Friends { get; set; }

    public List<FriendInfo>? Recommended { get; set; }

    public DateTime RecommendedAt { get; set; }

    /// <summary>Hours that a request may wait for its answer.</summary>
    public float AutoCancelTime { get; set; }
}
