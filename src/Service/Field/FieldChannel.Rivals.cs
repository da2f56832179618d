/*
 * Keeps the channel's rivals and tells the members' clients who joins or leaves; removing one who
 * is not listed tells nobody.
 */
namespace Service;

// Those who fight here without a player.
internal sealed partial class FieldChannel
{
    private readonly List<Rival> _rivals = [];

    public IReadOnlyList<Rival> Rivals => _rivals;

    public void Add(Rival rival)
    {
        _rivals.Add(rival);
        Tell(client => client.OnJoin(rival.Describe()));
    }

    public void Remove(Rival rival)
    {
        if (_rivals.Remove(rival)) Tell(client => client.OnLeave(rival.SceneId, true));
    }
}
