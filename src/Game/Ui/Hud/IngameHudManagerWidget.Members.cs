/*
 * Takes requests to show a character's name, quest sign or gauges; each of these methods only
 * calls Unbuilt.Tell and reads no argument.
 */
namespace Game;

public partial class IngameHudManagerWidget
{
    public void ShowDisplayName(Commander? owner, bool show) => Unbuilt.Tell();

    /// <param name="state">A <see cref="QuestState"/>.</param>
    /// <param name="img">The sign's sprite.</param>
    public void ShowQuest(Commander? owner, int state, string img) => Unbuilt.Tell();

    public void ShowHpGauge(Commander? owner, bool show) => Unbuilt.Tell();

    public void ShowRecoveryGauge(Commander? owner, bool show) => Unbuilt.Tell();
}
