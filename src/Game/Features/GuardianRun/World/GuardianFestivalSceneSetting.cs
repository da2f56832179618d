/*
 * Shows one effect when a race starts and another when it ends, both hidden until the race manager
 * calls for them.
 */
namespace Game;

/// <summary>What the track shows when a race begins and ends.</summary>
public sealed partial class GuardianFestivalSceneSetting : Component
{
    [Authored] private SceneObject? _raceStartEffect;
    [Authored] private SceneObject? _raceEndEffect;

    public void ShowRaceStartEffect() => Restart(_raceStartEffect);

    public void ShowRaceEndEffect() => Restart(_raceEndEffect);

    protected override void OnStarted()
    {
        _raceStartEffect.Show(false);
        _raceEndEffect.Show(false);
    }

    private static void Restart(SceneObject? effect)
    {
        // Turned off first, so that an effect still on from the last race is switched on anew.
        effect.Show(false);
        effect.Show(true);
    }
}
