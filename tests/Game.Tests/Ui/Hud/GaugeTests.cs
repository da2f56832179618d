/*
 * Checks the percent, the level style and the trailing loss bar of health gauges. The nested
 * subclasses give the tests access to inherited fields: one fills in two level styles, the other
 * makes bare sliders. The loss test calls OnUpdate itself with steps of 0.1, so its timing does
 * not depend on frames.
 */
using System.Numerics;
using Engine.UI;
using Game.Tests.World.Commanders;

namespace Game.Tests.Ui.Hud;

/// <summary>How gauges tell what a character can still bear.</summary>
public sealed class GaugeTests : CharacterHost
{
    /// <summary>
    /// Percents round down, so 995 of 1000 reads 99, but anything above zero reads at least 1: 2 of
    /// 1000 is 0.2 percent.
    /// </summary>
    [Theory]
    [InlineData(1000, 100)]
    [InlineData(995, 99)]
    [InlineData(500, 50)]
    [InlineData(2, 1)]
    [InlineData(0, 0)]
    public void Only_who_is_whole_reads_a_hundred_percent(int health, int expected) =>
        Assert.Equal(expected, TargetHpGaugeWidget.PercentOf(health / 1000f));

    /// <summary>
    /// A gap of 5 touches the bound of both styles, and the second must win; the first needs more
    /// than 5.
    /// </summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(5, 1)]
    [InlineData(-3, 1)]
    public void Levels_look_as_dangerous_as_they_are(short above, int expected)
    {
        var meadow = new Meadow();
        var own = meadow.EnterOwn();
        var other = meadow.Enter<Monster>(meadow.MonsterOf(2001, new Vector3(2, 0, 0)));
        Frames(10);
        own.Stat.level = 10;
        other.Stat.level = (short)(10 + above);
        var gauge = new SceneObject("Gauge").AddComponent<Gauge>();
        gauge.TargetCharacter = other;
        Assert.Equal(expected, gauge.Styles.IndexOf(gauge.GetLevelGapInfo()!));
    }

    [Fact]
    public void Losses_drain_away_and_a_gauge_forgets_whom_it_showed()
    {
        var meadow = new Meadow();
        var own = meadow.EnterOwn();
        var gauge = new SceneObject("Gauge").AddComponent<PlayerGauge>();
        gauge.Build();
        var whole = (int)own.Battle.MaxHealthPoint;
        own.Battle.HealthPoint = whole;
        gauge.TargetCharacter = own;
        own.Battle.HealthPoint = whole / 2;
        // The health bar drops at once, while the loss bar still stands at the old value.
        Assert.Equal((0.5f, 1f), (MathF.Round(gauge.Health.Value, 1), gauge.Loss.Value));
        for (var i = 0; i < 20; i++) gauge.OnUpdate(0.1f);
        Assert.InRange(gauge.Loss.Value, 0.55f, 0.95f);
        for (var i = 0; i < 200; i++) gauge.OnUpdate(0.1f);
        Assert.Equal(gauge.Health.Value, gauge.Loss.Value);
        own.Battle.HealthPoint = whole;
        gauge.OnUpdate(0.1f);
        // After healing, one update brings the loss bar level again; it trails only on the way
        // down.
        Assert.Equal(gauge.Health.Value, gauge.Loss.Value);

        EngineObject.Destroy(gauge.Owner);
        Frames(1);
        own.Battle.HealthPoint = 1;
        // A gauge that still listened would fail on its destroyed sliders, and that would show in
        // the log.
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    private sealed class Gauge : HpGaugeWidget
    {
        public Gauge() => levelGapInfos.AddRange([new LevelGapInfo { minLevelGap = 5 }, new LevelGapInfo { maxLevelGap = 5 }]);

        public List<LevelGapInfo> Styles => levelGapInfos;
    }

    private sealed class PlayerGauge : PlayerHpGaugeWidget
    {
        public Slider Health => hpGaugeSlider!;

        public Slider Loss => hpGaugeBgSlider!;

        /// <summary>
        /// Must run before a target is set, because nothing else here creates the sliders.
        /// </summary>
        public void Build()
        {
            hpGaugeSlider = new SceneObject("Health").AddComponent<Slider>();
            hpGaugeBgSlider = new SceneObject("Loss").AddComponent<Slider>();
        }
    }
}
