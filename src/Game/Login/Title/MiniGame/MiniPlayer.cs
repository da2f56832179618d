/*
 * Reacts to physics and reports to MiniGameManager, which decides what follows. A passage adds to
 * the score; an obstacle leads through PlayerDied back to Dead here, and after a delay to
 * Initialize, which readies the moth for the next run. isDead marks the time between those two, in
 * which neither taps nor contacts count.
 */
using System.Collections;
using System.Numerics;
using Engine.UI;

namespace MiniGame;

/// <summary>The moth. It stays where it is while everything else moves past, dies on obstacles and scores in passages.</summary>
public sealed partial class MiniPlayer : Component, IFlatListener
{
    private const int ObstacleLayer = 19;
    private const int PassageScore = 100;
    private const float FlashSeconds = 0.2f;

    private static readonly int IdleId = TextHash.Of("Idle"), FlapId = TextHash.Of("Flap"), DeadId = TextHash.Of("Dead");
    private static readonly Color s_hurt = new(1, 0, 0);

    [Authored] private SpriteRenderer[] sprites = [];
    [Authored] private Animator animator = null!;
    [Authored] private Body2D body = null!;

    /// <summary>Where the moth was put before anything moved it.</summary>
    private Vector3? origin;
    private bool isDead;

    public bool IsDead => isDead;

    public void Initialize()
    {
        body!.Velocity = Vector2.Zero;
        animator!.SetBool(DeadId, false);
        animator.SetTrigger(IdleId);
        // The first call stores the starting place, and every later one returns the moth there.
        Transform.SetPositionAndRotation(origin ??= Transform.Position, Quaternion.Identity);
        Tint(Color.White);
        isDead = false;
    }

    public void Jump(float jumpForce)
    {
        // Clearing the fall speed first gives each tap the same lift, however fast the moth was
        // falling.
        body!.Velocity = Vector2.Zero;
        animator!.SetTrigger(FlapId);
        body.AddForce(new Vector2(0, jumpForce));
    }

    public void Dead()
    {
        // Replaces any upward motion. Gravity stays on and the colliders are off by now, so the
        // moth drops through the ground until Initialize.
        body!.Velocity = new Vector2(0, -1);
        animator!.SetBool(DeadId, true);
        isDead = true;
    }

    public void OnTriggerEnter2D(BoxCollider2D other)
    {
        if (other.Owner.GetComponent<ColumnObject>() is not null) MiniGameManager.Instance.Live()?.AddScored(PassageScore);
    }

    public void OnContactEnter2D(BoxCollider2D other)
    {
        // One death may bring several contacts; without the check each would start another flash
        // and another reset.
        if (isDead || other.Owner.Layer != ObstacleLayer) return;
        StartRoutine(Flash());
        MiniGameManager.Instance.Live()?.PlayerDied();
    }

    private IEnumerator Flash()
    {
        for (var time = 0f; time < FlashSeconds; time += Clock.Delta)
        {
            // Red at 0 seconds, halfway at 0.1, almost white just before 0.2; the loop ends short
            // of pure white, so that is set afterwards.
            Tint(Color.Lerp(s_hurt, Color.White, time / FlashSeconds));
            yield return null;
        }
        Tint(Color.White);
    }

    private void Tint(Color color)
    {
        foreach (var sprite in sprites) sprite.Color = color;
    }
}
