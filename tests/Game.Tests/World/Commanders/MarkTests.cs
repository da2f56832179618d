/*
 * Checks the marks by looking for them in the scene instead of asking the characters: decals under
 * a target, particles for the fallen, and the indicators of a skill. Where several characters are
 * involved, a mark is told apart by its parent or by its place, so they stand some metres from
 * each other. Marks may appear or go only with the next frames, which is why many counts follow a
 * call to Frames. One test plays nothing and compares the shipped indicator rows with the casting
 * times of the skills.
 */
using System.Numerics;
using MultiGame;
using Protocol.Tests.Tables;
using TBL.Skill;

namespace Game.Tests.World.Commanders;

/// <summary>Marks on the ground: under the own player's target, and where a skill will strike.</summary>
public sealed class MarkTests : CharacterHost
{
    private const int TideCrab = 2001, Maud = 1001;

    [Fact]
    public void Only_the_own_target_is_marked()
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        var own = meadow.EnterOwn();
        var (crab, next) = (meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new Vector3(3, 0, 0))), meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new Vector3(6, 0, 0))));
        own.SetTargetCharacter(crab, false, attachedFx: true);
        Assert.Equal((1, 0), (MarksUnder(crab), MarksUnder(next)));
        own.SetTargetCharacter(next, false, attachedFx: true);
        // The new mark and the removal of the old one are checked together, after two frames.
        Frames(2);
        Assert.Equal((0, 1), (MarksUnder(crab), MarksUnder(next)));
        var companion = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(5, 0, 0)));
        // The companion picks both monsters in turn, ending with the crab that has no mark.
        // Neither choice may add a mark or take away the one of the own player.
        foreach (var target in (Monster[])[next, crab]) companion.SetTargetCharacter(target, false, false);
        Frames(2);
        Assert.Equal((0, 1), (MarksUnder(crab), MarksUnder(next)));
        var maud = meadow.Enter<NonPlayer>(meadow.PersonOf(Maud));
        maud.AttachTargetEffect(false);
        Assert.Equal(0, MarksUnder(maud));

        // Looks below the character's own object, so only a mark that is attached to it counts.
        static int MarksUnder(Commander character) => character.Owner.GetComponentsInChildren<QXProjectorDecal>().Count;
    }

    [Fact]
    public void The_fallen_show_what_they_wait_for()
    {
        var player = new Meadow(eWorldType.HuntingField).EnterOwn(place: new Vector3(2, 0, 1));
        Action<bool>[] marks = [player.ShowDeathEffect, player.ShowHelpEffect, player.ShowReviveWaitEffect];
        foreach (var show in marks)
        {
            var before = Seen();
            // Hiding what was never shown must change nothing.
            show(false);
            Assert.Equal(before, Seen());
            show(true);
            Assert.True(Seen() > before);
            show(false);
            // The count must return to where it began, so each mark takes away all that it brought
            // before the next one is tried.
            Assert.Equal(before, Seen());
        }
        // A boss brings the fallen before it, too.
        player.ShowHelpEffect(true);
        player.TF.Position += new Vector3(6, 0, 0);
        // The mark has to follow the player over the six metres at once, as no frame runs between.
        // Single also fails if more than one such mark is there.
        Assert.InRange(Vector3.Distance(player.TF.Position, Scenes.FindComponents<Particles>().Single(mark => mark.Name == "Calls").Transform.Position), 0, 1);

        static int Seen() => Scenes.FindComponents<Particles>().Count;
    }

    [Theory]
    [InlineData(1, "0,2 ")]
    [InlineData(2, "5,0 1,0 ")]
    public void A_skill_shows_where_it_strikes(int row, string expected)
    {
        const string Mark = "EffectResourcePath=FX_Smoke";
        // Row 1 has no group and yields one mark, two metres ahead: "0,2". Row 2 shares group 5
        // with rows 3 and 4, so it brings the target's mark at "5,0" and one beside the caster at
        // "1,0", while the effect of row 3 cannot be made.
        Rows.Set<Indicator>(
            $"Indicator_ID=1 OutputType=Self OffsetDepthRatio=2 {Mark}",
            $"Indicator_ID=2 Indicator_GroupID=5 OutputType=Target {Mark}",
            "Indicator_ID=3 Indicator_GroupID=5 OutputType=Self EffectResourcePath=FX_Lost",
            $"Indicator_ID=4 Indicator_GroupID=5 OutputType=Self OffsetWidthRatio=1 {Mark}");
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        var caster = meadow.Enter<Monster>(meadow.MonsterOf(TideCrab));
        // The row with OutputType=Target takes its place from this character, so he must be set
        // before the indicator plays.
        caster.targetCharacter = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(5, 0, 0)));
        var skill = new Skill { Info = new SkillInfo { _tbleIndicator = Indicator.Map_[row] } };

        caster.PlayIndicator(skill, useDelay: true, useOverlap: false);
        // Stopped before the delay is over, the indicator must not appear later.
        caster.StopIndicator();
        Frames(3);
        Assert.Empty(Marks());
        caster.PlayIndicator(skill, useDelay: false, useOverlap: false);
        Frames(3);
        Assert.Equal(expected, string.Concat(Marks().OrderByDescending(place => place.X).Select(place => $"{MathF.Round(place.X)},{MathF.Round(place.Z)} ")));
        // The lost effect is reported, and the other marks of its group appear nevertheless.
        Assert.Equal(row == 2, Logged.Exists(entry => entry.Text == "Indicator Resource[ FX_Lost ] Create Failed!!"));

        // Recycled objects can be in the scene without being in use, so only those in use count.
        static IEnumerable<Vector3> Marks() =>
            Scenes.FindComponents<RecycleObject>().Where(mark => mark.IsUsing && mark.Name.StartsWith("FX_Smoke", StringComparison.Ordinal)).Select(mark => mark.TF.Position);
    }

    /// <summary>Players leave a place when its mark is nearly full.</summary>
    [Fact]
    public void Every_warning_is_full_when_the_blow_comes()
    {
        const float Grows = 0.3f;
        foreach (var row in Indicator.Array_)
        {
            // An indicator belongs to the skill with the same number. Rows without such a skill,
            // or whose skill has no casting time, have no blow to wait for and are passed over.
            if (TBL.Skill.SkillInfo.Map_.GetValueOrDefault(row.Indicator_ID) is not { castingTime: > 0 and var cast }) continue;
            // The three times must add up to the casting time within a hundredth of a second: a
            // delay of 0.2 and a progress of 1.5 would fit a cast of 2.
            Assert.True(MathF.Abs(Grows + row.IndicatorDelayTime + row.IndicatorProgressTime - cast) < 0.01f, $"The mark {row.Indicator_ID} is full too early or too late.");
        }
    }

    /// <summary>What already burns goes on burning.</summary>
    [Theory]
    [InlineData(eActiveBuffType.None, false, 0.5f, 0)]
    [InlineData(eActiveBuffType.Stun, false, 0.5f, 0)]
    [InlineData(eActiveBuffType.Freezing, false, 0.5f, 0)]
    [InlineData(eActiveBuffType.Silent, false, 0.5f, 1)]
    [InlineData(eActiveBuffType.None, true, 0.5f, 0)]
    [InlineData(eActiveBuffType.None, true, 1.5f, 1)]
    public void A_warning_goes_when_nothing_comes_of_it(eActiveBuffType held, bool dies, float after, int left)
    {
        const int Stoker = 2005, WarmFeet = 20055;
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        var (caster, other) = (meadow.Enter<Monster>(meadow.MonsterOf(Stoker)), meadow.Enter<Monster>(meadow.MonsterOf(Stoker, new Vector3(6, 0, 0))));
        // Both monsters give the same warning but only the caster is disturbed. The other shows
        // that its warning would have stayed.
        foreach (var monster in (Monster[])[caster, other]) monster.PlayIndicator(monster.Battle.FindSkill(WarmFeet)!, useDelay: false, useOverlap: true);
        Frames((int)(after * 60));
        // Without this check a warning that had ended by itself would look like one that was taken
        // away.
        Assert.True(caster.IsPlayingIndicator());

        if (dies) caster.FindQXComponent<DeathProcess>()!.Death(0);
        else if (held != eActiveBuffType.None) caster.Stat.crowdControlStateRef.EnterCrowdControlState(held, null);
        else caster.Battle.KnockBack(null, new KnockBackData { knockBackMotionType = eKnockBackMotionType.KnockBack });
        Frames(3);
        Assert.Equal((left, 1), (SeenAt(caster), SeenAt(other)));

        // The monsters stand six metres apart, so a mark within one metre belongs to just one of
        // them.
        static int SeenAt(Commander monster) =>
            Scenes.FindComponents<TimedIndicator>().Count(mark => mark.isPlaying && Vector3.Distance(mark.Transform.Position, monster.TF.Position) < 1);
    }
}
