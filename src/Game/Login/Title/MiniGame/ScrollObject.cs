using System.Numerics;

namespace MiniGame;

/// <summary>Moves left for ever, as fast as the columns do.</summary>
public sealed partial class ScrollObject : Component
{
    protected override void OnStarted()
    {
        if (MiniGameManager.Instance.Live() is { } game && GetComponent<Body2D>() is { } body) body.Velocity = new Vector2(game.ScrollSpeed, 0);
    }
}
