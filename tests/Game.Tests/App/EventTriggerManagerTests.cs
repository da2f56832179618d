/*
 * Checks in which order an event bus tells its listeners, what its Boolean answers mean and how it
 * copes with changes in the middle of an event. xUnit makes a new instance of the class for each
 * test, so every test starts with an unused bus and an empty list. Most listeners come from one
 * helper and write their name and first argument to that list, which the asserts then compare. A
 * host is made where a listener throws or belongs to a scene object.
 */
namespace Game.Tests.App;

public class EventTriggerManagerTests
{
    private const QXEventTriggerType Kind = QXEventTriggerType.UpdateGoods;
    private readonly EventTriggerManager _bus = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void Listeners_hear_an_event_once_each_in_their_order()
    {
        QXEventTrigger first = Listener("first"), second = Listener("second");
        // Nobody has ever listened to this kind, so the answer is false.
        Assert.False(_bus.TriggerEvent(Kind));
        Assert.True(_bus.AddListener(first, Kind));
        Assert.True(_bus.AddListener(second, Kind));
        Assert.False(_bus.AddListener(first, Kind));
        Assert.False(_bus.AddListener(null, Kind));

        Assert.True(_bus.TriggerEvent(Kind, 7));
        Assert.Equal(["first 7", "second 7"], _heard);

        // Leaving and coming back costs a listener its place: it is now told after the second one.
        _bus.DetachListener(first, Kind);
        _bus.AddListener(first, Kind);
        _heard.Clear();
        _bus.TriggerEvent(Kind, 8);
        Assert.Equal(["second 8", "first 8"], _heard);

        _bus.DetachListener(first, Kind);
        _bus.DetachListener(second, Kind);
        // A kind that once had listeners still answers true when all have left, so true does not
        // mean that somebody heard it.
        Assert.True(_bus.TriggerEvent(Kind, 9));
        Assert.Equal(2, _heard.Count);
        Assert.False(_bus.DetachListener(first, QXEventTriggerType.MailUpdate));
    }

    [Fact]
    public void Listeners_may_come_and_go_while_an_event_is_told()
    {
        QXEventTrigger added = Listener("added"), passedOver = Listener("passed over");
        QXEventTrigger leaver = null!;
        leaver = args =>
        {
            _heard.Add("leaver");
            _bus.DetachListener(leaver, Kind);
            _bus.AddListener(added, Kind);
        };
        // The expected result is that of a walk by position over the living list. When the leaver
        // removes itself from place 0, the next listener slides into that place and is passed
        // over, while the one added at the end is still reached.
        _bus.AddListener(leaver, Kind);
        _bus.AddListener(passedOver, Kind);
        _bus.AddListener(Listener("last"), Kind);

        _bus.TriggerEvent(Kind, 1);
        Assert.Equal(["leaver", "last 1", "added 1"], _heard);
    }

    [Fact]
    public void A_listener_that_throws_ends_only_that_event()
    {
        using var host = new Host(new HostSettings());
        var fails = true;
        _bus.AddListener(_ => { if (fails) throw new InvalidOperationException(); }, Kind);
        _bus.AddListener(Listener("after"), Kind);

        Assert.False(_bus.TriggerEvent(Kind, 1));
        Assert.Empty(_heard);
        // The listener that threw has kept its place, and the one behind it is told again as soon
        // as nothing throws.
        fails = false;
        Assert.True(_bus.TriggerEvent(Kind, 2));
        Assert.Equal(["after 2"], _heard);
    }

    /// <summary>A shop that is just closing has no shelves to fill any more, and would keep the others from hearing.</summary>
    [Fact]
    public void What_is_destroyed_hears_nothing_in_the_rest_of_its_last_frame()
    {
        using var host = new Host(new HostSettings());
        var ear = new SceneObject().AddComponent<Ear>();
        _bus.AddListener(ear.Hear, Kind);
        _bus.TriggerEvent(Kind);
        // No frame passes between this call and the next event, so the bus has to notice by itself
        // that the listener's owner is destroyed.
        EngineObject.Destroy(ear.Owner);
        _bus.TriggerEvent(Kind);
        Assert.Equal(1, ear.Heard);
    }

    /// <summary>
    /// Reads the first argument, so an event must carry at least one once such a listener is added.
    /// </summary>
    private QXEventTrigger Listener(string name) => args => _heard.Add($"{name} {args[0]}");

    private sealed class Ear : Component
    {
        public int Heard { get; private set; }

        public void Hear(object[] args) => Heard++;
    }
}
