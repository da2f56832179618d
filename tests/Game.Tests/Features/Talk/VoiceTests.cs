/*
 * Checks in the whole program how a talk names its speaker and whom the player faces, depending on
 * where the player stands. One long test signs in, enters the town and then opens the same talk
 * three times: far from Maud, close to her, and between two walls with a guardian out. The town
 * has to be entered before Maud can be found. Each talk is closed with OnComplete and given two
 * frames before the next one opens.
 */
using System.Numerics;
using Game.Tests.Frame;
using MultiGame;

namespace Game.Tests.Features.Talk;

/// <summary>Who speaks in the shipped harbour, and is not there.</summary>
public sealed class VoiceTests : ProgramHost
{
    private const int Maud = 1001, MaudAndNan = 105, HatTortoise = 411;

    private static UIConversationBox? Box => Global.UIManager.GetUI<UIConversationBox>();

    [Fact]
    public void Whoever_stands_there_is_faced_past_the_guardian_and_a_voice_from_elsewhere_is_called_one()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var maud = Global.ObjectManager.FindByNID<NonPlayer>(Maud)!;
        // At 12 units Maud is too far to be a partner, so her name gets an addition. At 2 units,
        // further down, she is the partner and her name stands alone.
        Own.SetPositionAndRotation(maud.GetPosition() + new Vector3(0, 0, -12), Quaternion.Identity);
        Listen();
        Assert.False(Box!.Partner);
        Assert.Matches("^Maud Tallow .*from further off", Box.sayDialog.NameText);
        Box.OnComplete();
        Frames(2);

        Own.SetPositionAndRotation(maud.GetPosition() + new Vector3(0, 0, -2), Quaternion.Identity);
        Listen();
        Assert.Equal(maud, Box!.Partner);
        Assert.Equal("Maud Tallow", Box.sayDialog.NameText);
        // One tap completes Maud's line and the next brings Nan's, who is named with the place her
        // voice comes from.
        Box.OnTap();
        Box.OnTap();
        Frames(2);
        Assert.Matches("^Nan Periwinkle .*from Upper Town", Box.sayDialog.NameText);
        Box.OnComplete();
        Frames(2);

        // Between two walls the camera has to stand nearly behind the player.
        foreach (var side in (float[])[-3.2f, 3.2f])
        {
            // The walls stand 3.2 units to either side of Maud and run 20 units along the line on
            // which the player faces her.
            var wall = new SceneObject("Wall") { Layer = (int)eObjectLayer.Wall }.AddComponent<BoxCollider>();
            (wall.Size, wall.Transform.Position) = (new Vector3(0.2f, 8, 20), maud.GetPosition() + new Vector3(side, 0, 0));
        }
        Own.ChangeGuardian(HatTortoise, 1, [0, 0]);
        Listen();
        // Leaves the camera and the guardian time to settle before the distance is measured.
        Frames(240);
        Assert.InRange(SideOfGuardian(), 0.8f, 1.2f);
        // Its skill ends during the talk.
        Own.UpdateGuardian(eGuardianNetPlayerChangeType.EndActive, new GuardianInfo { GuardianID = HatTortoise, Level = 1, PassiveLevel = [0, 0] }, new GuardianLastActiveInfo());
        Frames(240);
        Assert.InRange(SideOfGuardian(), 0.8f, 1.2f);
        Box!.OnComplete();
        Frames(2);
        // The place that the talk gave the guardian must be given up when the talk ends.
        Assert.Null(Own.Guardian!.Elsewhere);
    }

    /// <summary>How far it floats beside its friend, as the player sees them.</summary>
    private static float SideOfGuardian() => MathF.Abs(Vector3.Dot(Own.Guardian!.Transform.Position - Own.GetPosition(), Camera.Main!.Transform.Right));

    /// <summary>
    /// Two frames let the box open and name its first speaker before a test reads it.
    /// </summary>
    private void Listen()
    {
        Global.QuestManager.OpenConversationBox(MaudAndNan, null);
        Frames(2);
    }
}
