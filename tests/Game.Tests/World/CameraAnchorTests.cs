/*
 * Checks how a root blends the places of its anchors into one point to look at. Anchors register
 * under the root with a share each, and UpdateAnchor is called by hand, tick by tick, so that no
 * frames of the host are needed.
 */
using System.Numerics;

namespace Game.Tests.World;

public sealed class CameraAnchorTests : GameHost
{
    private readonly QXCameraAnchorRoot _root;

    public CameraAnchorTests() => _root = new SceneObject("Body").AddComponent<QXCameraAnchorRoot>();

    [Fact]
    public void Anchors_share_by_their_values_and_one_can_draw_the_look()
    {
        var (left, right, up) = (Anchor("Left", new(-1, 0, 0), 1), Anchor("Right", new(1, 0, 0), 1), Anchor("Up", new(0, 1, 0), 2));
        // Shares 1, 1 and 2 add up to 4, which gives a quarter, a quarter and a half.
        Assert.Equal([0.25f, 0.25f, 0.5f], [.. _root.qxCameraAnchors.Select(anchor => anchor.defaultFocusRatioValue)]);

        _root.FocusAnchor("RIGHT", 0.8f, 0.1f, 1);
        Assert.Equal(0.8f, right.targetFocusValue);
        // The remaining 0.2 is split by the shares of the others, 1 to 2, so left gets a third of
        // it. The name is matched without regard to case.
        Assert.Equal(0.2f / 3, left.targetFocusValue, 1e-5f);
        Look(1);
        Assert.InRange(_root.GetAnchorPosition().X, 0.7f, 0.8f);

        // Once the focus is over, the shares are as before.
        Look(5);
        Assert.True(Vector3.Distance(_root.GetAnchorPosition(), new Vector3(0, 0.5f, 0)) < 0.01f);

        up.Owner.SetActive(false);
        // Without the third anchor the two equal shares are worked out anew at once.
        Assert.Equal(0.5f, left.defaultFocusRatioValue);
    }

    [Fact]
    public void A_trembling_part_leaves_the_look_alone()
    {
        var head = Anchor("Head", new(0, 1, 0), 1);
        Look(1);
        head.Transform.LocalPosition = new Vector3(0, 1.1f, 0);
        Look(1);
        // A move of 0.1 is ignored, while one to 0.3 from the held place is followed in full.
        Assert.Equal(1, _root.GetAnchorPosition().Y, 1e-3f);
        head.Transform.LocalPosition = new Vector3(0, 1.3f, 0);
        Look(1);
        Assert.Equal(1.3f, _root.GetAnchorPosition().Y, 1e-3f);
    }

    private QXCameraAnchor Anchor(string name, Vector3 place, float share)
    {
        var part = new SceneObject(name, _root.Transform);
        // Inactive while its name and share are set, so that the anchor already has both when it
        // is enabled.
        part.SetActive(false);
        part.Transform.LocalPosition = place;
        var anchor = part.AddComponent<QXCameraAnchor>();
        (anchor.anchorName, anchor.defaultFocusValue) = (name, share);
        part.SetActive(true);
        return anchor;
    }

    private void Look(float seconds)
    {
        for (var time = 0f; time < seconds; time += Clock.TickSeconds) _root.UpdateAnchor(Clock.TickSeconds, true);
    }
}
