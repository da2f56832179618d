/*
 * Passes both calls to Unbuilt.Tell, which gets neither argument.
 */
namespace Game;

public sealed partial class AnalyticsManager
{
    public void SetContentStart(eWorldType worldType, int idx) => Unbuilt.Tell();

    public void SetContentEnd() => Unbuilt.Tell();
}
