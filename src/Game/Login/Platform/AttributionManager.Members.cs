/*
 * Passes nothing on: each call ends in Unbuilt.Tell, whatever the token.
 */
namespace Game;

public sealed partial class AttributionManager
{
    public void SendTrackEvent(string token) => Unbuilt.Tell();
}
