namespace Service;

/// <summary>What a player may come into with a character: a channel, a party's room, a chat.</summary>
internal interface ISession
{
    /// <summary>Leaves it, also when he never came; may be called again.</summary>
    void Leave();
}
