using System.Numerics;
using System.Runtime.InteropServices;

namespace Game;

// Enemies that are taller than the player hide him, too, and so do townspeople. In a conversation nobody wants to see any enemy beside
// him, nor at whom he aims.
public partial class PlayerDiscoverer
{
    private const float Tall = 2.2f;

    /// <summary>How transparent bodies become: one has to see what they do.</summary>
    private const float BodyAlpha = 0.4f;

    /// <summary>Nothing of a body is drawn any more. At 0 its parts would be switched off, also for whom the body serves next.</summary>
    private const float Gone = 0.02f;

    /// <summary>Enemies that near stay out of the picture while somebody speaks.</summary>
    private const float InTalk = 7;

    private readonly List<HidingBody> _bodies = [];
    private bool _isInTalk;

    private void LookForBodies(Vector3 from, Vector3 chest)
    {
        foreach (ref var hiding in CollectionsMarshal.AsSpan(_bodies)) hiding.IsInTheWay = false;
        _isInTalk = Global.UIManager.GetUI<UIConversationBox>() || Main.IsInCutScene && Global.QuestManager.IsTelling;
        OwnPlayer.Current?.ShowTargetCircle(!_isInTalk);
        var people = Level.Instance.Live()?.CommanderMgr.Live();
        foreach (var enemy in people?.GetContainer(EPlayerKind.Enemy) ?? [])
        {
            if (_isInTalk ? enemy && Vector3.Distance(enemy.TF.Position, chest) < InTalk : Hides(enemy, Tall, from, chest)) Note(enemy);
        }
        if (_isInTalk) return;
        foreach (var somebody in people?.GetCommanders() ?? [])
            if (somebody is { IsNPC: true } && Hides(somebody, 0, from, chest)) Note(somebody);
    }

    private void Note(Commander somebody)
    {
        foreach (ref var hiding in CollectionsMarshal.AsSpan(_bodies))
        {
            if (hiding.Body != somebody) continue;
            hiding.IsInTheWay = true;
            return;
        }
        _bodies.Add(new HidingBody(somebody));
    }

    private void FadeBodies()
    {
        for (var i = _bodies.Count - 1; i >= 0; i--)
        {
            ref var hiding = ref CollectionsMarshal.AsSpan(_bodies)[i];
            var step = Clock.Delta * (1 - BodyAlpha) / TransparentTime;
            var least = _isInTalk ? Gone : BodyAlpha;
            // Whoever dies has a way of its own to vanish.
            var isFading = hiding.IsInTheWay && hiding.Body is { Battle.IsDeathState: false };
            hiding.Alpha = isFading && hiding.Alpha >= least ? MathF.Max(least, hiding.Alpha - step) : MathF.Min(1, hiding.Alpha + step);
            if (hiding.Body) hiding.Body.Part?.SetTransparent(hiding.Alpha);
            hiding.ShowRest();
            if (!hiding.Body || hiding.Alpha >= 1) _bodies.RemoveAt(i);
        }
    }

    private void ShowBodies()
    {
        OwnPlayer.Current?.ShowTargetCircle(true);
        foreach (ref var hiding in CollectionsMarshal.AsSpan(_bodies))
        {
            hiding.Alpha = 1;
            if (hiding.Body) hiding.Body.Part?.SetTransparent(1);
            hiding.ShowRest();
        }
        _bodies.Clear();
    }

    /// <summary>Whether somebody's capsule lies across the way from the camera to the player.</summary>
    private static bool Hides(Commander somebody, float leastHeight, Vector3 from, Vector3 chest)
    {
        if (!somebody || somebody.Battle.IsDeathState || somebody.Collider.Live() is not { } body || body.Height < leastHeight) return false;
        var (way, toBody) = ((chest - from) with { Y = 0 }, (somebody.TF.Position - from) with { Y = 0 });
        var part = Vector3.Dot(toBody, way) / MathF.Max(0.01f, way.LengthSquared());
        if (part is <= 0 or >= 1) return false;
        var place = Vector3.Lerp(from, chest, part);
        return place.Y < somebody.TF.Position.Y + body.Height && (toBody - way * part).Length() < body.Radius;
    }

    private struct HidingBody(Commander body)
    {
        public readonly Commander Body = body;
        public float Alpha = 1;
        public bool IsInTheWay = true;

        /// <summary>What would still be seen of somebody who is not, such as a shadow.</summary>
        private Renderer[]? _rest;

        public void ShowRest()
        {
            var isGone = Body && Alpha <= Gone;
            if (isGone == _rest is not null) return;
            var rest = _rest ?? [.. Body.Owner.GetComponentsInChildren<Renderer>().Where(renderer => renderer.Enabled)];
            foreach (var renderer in rest)
                if (renderer) renderer.Enabled = !isGone;
            _rest = isGone ? rest : null;
        }
    }
}
