/*
 * Steps frame by frame through the fade of a boss's cut scene and checks that the player's
 * character stays visible until the screen is fully covered.
 */
using System.Numerics;

namespace Game.Tests.World.Stage;

public sealed class BossEntranceTests : PlayHost
{
    private const int Sexton = 2010;

    [Fact]
    public void Nobody_is_seen_to_vanish()
    {
        Begin(eWorldType.HuntingField, 1101);
        Assert.True(IsSeen());
        Global.StartRoutine(CutSceneTimeline.DefaultCutScene(Sexton, new Vector3(0, 0, 8), Quaternion.Identity, null));
        // Each frame in which the cover is still partly transparent must show the character, or
        // the player would see it vanish.
        for (Frames(1); FadeInOut.current.alpha < 1; Frames(1)) Assert.True(IsSeen());
        FramesUntil(() => !IsSeen());
        Assert.Equal(1, FadeInOut.current.alpha);
    }

    private bool IsSeen() => Player.Owner.GetComponentsInChildren<Renderer>().Exists(static part => part.Enabled);
}
