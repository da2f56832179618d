using DB.game;
using MultiGame;

namespace Service;

/// <summary>A climb alone, floor after floor, each with monsters of its own. Whoever falls pays to get up, or leaves.</summary>
internal abstract class ClimbMatch(FieldChannel channel, ePveType kind) : Match(channel)
{
    public override bool HasOwnMonsters => true;

    protected override int? LastSeconds => null;

    protected Participant Climber => Participants[0];

    protected ClientCallbackPrx Client => Climber.Session.Client!;

    /// <summary>An entry counts from here on, so that who could not load has lost none.</summary>
    protected override void Start() => Climber.Player.Do(deed =>
    {
        var hand = deed.Of(Climber.Character);
        TakeEntry(hand);
        hand.Count(eResetDateType.PvePlayCount, deed.Now.Date.AddDays(1), (int)kind);
        deed.Then(Open);
    }, code =>
    {
        if (code != eSERVER_ERROR.SUCCESS) Climber.Session.Leave();
    });

    /// <summary>What an entry costs.</summary>
    protected virtual void TakeEntry(Hand hand) { }

    /// <summary>The climb begins.</summary>
    protected abstract void Open();

    /// <summary>Only on the spot, and also between two floors: what a monster leaves may still burn.</summary>
    public override Rising? RisingOf(FieldSession fallen, bool isPaid) => isPaid && State is MatchState.Playing or MatchState.Between ? new Rising(null, fallen.RevivalPrice) : null;
}
