using System.Numerics;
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
        Frames(2);
        Assert.Equal((0, 1), (MarksUnder(crab), MarksUnder(next)));
        var maud = meadow.Enter<NonPlayer>(meadow.PersonOf(Maud));
        maud.AttachTargetEffect(false);
        Assert.Equal(0, MarksUnder(maud));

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
            show(false);
            Assert.Equal(before, Seen());
            show(true);
            Assert.True(Seen() > before);
            show(false);
            Assert.Equal(before, Seen());
        }

        static int Seen() => Scenes.FindComponents<Particles>().Count;
    }

    [Theory]
    [InlineData(1, "0,2 ")]
    [InlineData(2, "5,0 1,0 ")]
    public void A_skill_shows_where_it_strikes(int row, string expected)
    {
        const string Mark = "EffectResourcePath=FX_Smoke";
        Rows.Set<Indicator>(
            $"Indicator_ID=1 OutputType=Self OffsetDepthRatio=2 {Mark}",
            $"Indicator_ID=2 Indicator_GroupID=5 OutputType=Target {Mark}",
            "Indicator_ID=3 Indicator_GroupID=5 OutputType=Self EffectResourcePath=FX_Lost",
            $"Indicator_ID=4 Indicator_GroupID=5 OutputType=Self OffsetWidthRatio=1 {Mark}");
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        var caster = meadow.Enter<Monster>(meadow.MonsterOf(TideCrab));
        caster.targetCharacter = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(5, 0, 0)));
        var skill = new Skill { Info = new SkillInfo { _tbleIndicator = Indicator.Map_[row] } };

        caster.PlayIndicator(skill, useDelay: true, useOverlap: false);
        caster.StopIndicator();
        Frames(3);
        Assert.Empty(Marks());
        caster.PlayIndicator(skill, useDelay: false, useOverlap: false);
        Frames(3);
        Assert.Equal(expected, string.Concat(Marks().OrderByDescending(place => place.X).Select(place => $"{MathF.Round(place.X)},{MathF.Round(place.Z)} ")));
        Assert.Equal(row == 2, Logged.Exists(entry => entry.Text == "Indicator Resource[ FX_Lost ] Create Failed!!"));

        static IEnumerable<Vector3> Marks() =>
            Scenes.FindComponents<RecycleObject>().Where(mark => mark.IsUsing && mark.Name.StartsWith("FX_Smoke", StringComparison.Ordinal)).Select(mark => mark.TF.Position);
    }
}
