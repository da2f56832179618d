/*
 * Drifts left while enableMoving is set. SceneryManager sends a cloud off through RepositionCloud;
 * once past LeftEnd the cloud puts itself back at the pool position and rests until it is sent
 * again.
 */
using System.Numerics;

namespace MiniGame;

/// <summary>Something in the sky that drifts by once and then waits for its next turn.</summary>
public sealed partial class CloudTile : Component
{
    private SceneryManager sceneryManager = null!;
    private bool enableMoving;

    public void RepositionCloud(float x, float y, bool moving)
    {
        Transform.LocalPosition = new Vector3(x, y, Transform.LocalPosition.Z);
        enableMoving = moving;
    }

    protected override void OnCreated() => sceneryManager = GetComponentInParent<SceneryManager>()!;

    protected override void OnFrame()
    {
        if (!enableMoving) return;
        if (Transform.Position.X < SceneryManager.LeftEnd)
            RepositionCloud(sceneryManager.CloudPoolPosition.X, sceneryManager.CloudPoolPosition.Y, false);
        else
            Transform.Position += new Vector3(sceneryManager.cloudScrollSpeed * Clock.Delta, 0, 0);
    }
}
