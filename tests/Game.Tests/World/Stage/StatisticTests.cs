/*
 * Checks the battle log that BSMonitor gathers for each character and writes as XML, and the text
 * form of a character's state. Events are filed under a character's current pattern within its
 * current phase, so BeginMonitoring, SetPhase and SetPattern come before BeginEvent. The file is
 * read after EndMonitoring.
 */
using System.Xml.Linq;
using BattleStatistics;

namespace Game.Tests.World.Stage;

public sealed class StatisticTests
{
    [Fact]
    public void A_battle_is_written_with_all_that_happened()
    {
        var folder = Directory.CreateTempSubdirectory("battle-").FullName;
        var monitor = new BSMonitor("Raid01", folder);
        // Before monitoring begins no event is recorded, and the caller gets NoEvent in place of a
        // number.
        Assert.Equal(BSMonitor.NoEvent, monitor.BeginEvent(EventType.Heal, 5, 9, "", ""));
        monitor.BeginMonitoring(new RawFileHeader { Version = 2 }, new RawLevelInfo { Name = "Belfry" }, [5, 9]);
        monitor.SetPhase(5, "First");
        monitor.SetPattern(5, "Quarter");
        monitor.GetCharacterInfo(5)!.Battle.PhysicalDefence = 7;
        // Events are numbered from 0, and EndEvent below takes this number together with the
        // character's.
        Assert.Equal(0u, monitor.BeginEvent(EventType.SkillAttack, 5, 9, "Bell", "12"));
        monitor.EndEvent(0, 5);
        // 9999 takes no part in the battle, so this call must neither throw nor add to the events
        // of 5, which are counted below.
        monitor.BeginEndEvent(EventType.Dead, 9999, 5, "", "");
        monitor.EndMonitoring();

        var root = XDocument.Load(Path.Combine(folder, "Raid01.k41.xml")).Root!;
        Directory.Delete(folder, recursive: true);
        Assert.Equal("2", root.Element("LevelInfo")!.Element("NumberOfCharacters")!.Value);
        var items = root.Element("Characters")!.Elements("item").ToArray();
        Assert.Equal(["5", "9"], items.Select(item => item.Element("key")!.Element("int")!.Value));
        var fighter = items[0].Element("value")!.Element("RawCharacterInfo")!;
        // The file spells this element with a capital H, unlike the property, and XML names are
        // case-sensitive.
        Assert.Equal("7", fighter.Element("Battle")!.Element("PHysicalDefence")!.Value);
        Assert.NotNull(fighter.Element("Battle")!.Element("MaxEnergyPoint"));
        var events = fighter.Element("Phases")!.Element("Phase")!.Element("Patterns")!.Element("Pattern")!.Element("Events")!.Elements().ToArray();
        Assert.Equal(["BeginEvent", "EndEvent"], events.Select(one => one.Name.LocalName));
        Assert.Equal("SkillAttack", events[0].Element("Type")!.Value);
    }

    [Fact]
    public void Nobody_takes_part_twice()
    {
        var folder = Directory.CreateTempSubdirectory("battle-");
        var monitor = new BSMonitor("Twice", folder.FullName);
        Assert.StartsWith("5 already exists.", Assert.Throws<ArgumentException>(() => monitor.BeginMonitoring(new(), new(), [5, 9, 5])).Message);
        // The list is refused as a whole: 5 is not registered, although its first mention was
        // valid.
        Assert.Null(monitor.GetCharacterInfo(5));
        folder.Delete(recursive: true);
    }

    [Fact]
    public void A_state_is_read_back_from_its_text()
    {
        var state = new RawCharacterState { MaxHP = 1000, HP = 750, RP = 12.5f, PositionX = 1.5, PositionY = -2, ForwardAngle = 90 };
        Assert.Equal("1000|750|12.5|1.5|-2|90", state.ToString());
        var read = new RawCharacterState();
        read.FromString(state.ToString());
        Assert.Equal(state.ToString(), read.ToString());
        // The text holds six numbers parted by bars, so three are refused.
        Assert.Throws<FormatException>(() => read.FromString("1|2|3"));
    }
}
