namespace Service;

// Those who fight here without a player.
internal sealed partial class FieldChannel
{
    private readonly List<StandIn> _standIns = [];

    public IReadOnlyList<StandIn> StandIns => _standIns;

    public void Add(StandIn standIn)
    {
        _standIns.Add(standIn);
        Tell(client => client.OnJoin(standIn.Describe()));
    }

    public void Remove(StandIn standIn)
    {
        if (_standIns.Remove(standIn)) Tell(client => client.OnLeave(standIn.SceneId, true));
    }
}
