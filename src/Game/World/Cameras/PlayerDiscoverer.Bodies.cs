using System.Numerics;
using System.Runtime.InteropServices;

namespace Game;

// Bodies hide the player, too: great monsters, townspeople, friends, and the guardians that float beside them. In a conversation nobody
// wants to see any enemy beside him, nor at whom he aims.
public partial class PlayerDiscoverer
{
    /// <summary>The box around a body has empty corners.</summary>
    private const float FullPart = 0.8f;

    /// <summary>Claws and arms reach beyond the radius within which a body is hit.</summary>
    private const float Trunk = 1.3f;
    private const float OfGuardians = 0.2f;

    /// <summary>Metres from the middle of the player to where he may be hidden at the edge.</summary>
    private const float Shoulders = 0.2f;

    /// <summary>How transparent bodies become: one has to see what they do.</summary>
    private const float BodyAlpha = 0.6f;

    /// <summary>Nothing of a body is drawn any more. At 0 its parts would be switched off, also for whom the body serves next.</summary>
    private const float Gone = 0.02f;

    /// <summary>Enemies that near stay out of the picture while somebody speaks.</summary>
    private const float InTalk = 7;

    private readonly List<HidingBody> _bodies = [];
    private bool _isInTalk;

    private void LookForBodies(Vector3 from, Vector3 chest)
    {
        foreach (ref var hiding in CollectionsMarshal.AsSpan(_bodies)) hiding.IsInTheWay = false;
        _isInTalk = Global.UIManager.GetUI<UIConversationBox>() || Main.IsInCutScene && Global.QuestManager.IsShowing;
        OwnPlayer.Current?.ShowTargetCircle(!_isInTalk);
        foreach (var somebody in Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders() ?? [])
        {
            if (!somebody) continue;
            if (_isInTalk)
            {
                if (somebody.Stat.Kind == EPlayerKind.Enemy && Vector3.Distance(somebody.TF.Position, chest) < InTalk) Note(somebody);
                continue;
            }
            if (somebody != OwnPlayer.Current && Hides(somebody, from, chest)) Note(somebody);
            if (somebody is Player { Guardian: { } guardian } && guardian && IsOnTheWay(guardian.Transform.Position, OfGuardians, from, chest) && Hides(guardian.Box, from, chest)) Note(guardian);
        }
    }

    private void Note(Component somebody)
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
            hiding.Alpha = hiding.IsInTheWay && hiding.Alpha >= least ? MathF.Max(least, hiding.Alpha - step) : MathF.Min(1, hiding.Alpha + step);
            if (!hiding.Body) hiding.Alpha = 1;
            hiding.Show();
            if (hiding.Alpha >= 1) _bodies.RemoveAt(i);
        }
    }

    private void ShowBodies()
    {
        OwnPlayer.Current?.ShowTargetCircle(true);
        foreach (ref var hiding in CollectionsMarshal.AsSpan(_bodies))
        {
            hiding.Alpha = 1;
            hiding.Show();
        }
        _bodies.Clear();
    }

    /// <summary>Who is not seen anyway must not appear by fading.</summary>
    private static bool Hides(Commander somebody, Vector3 from, Vector3 chest) =>
        somebody.GetActorObject() is { IsVisible: true } && somebody.Part is { } body
        && IsOnTheWay(somebody.TF.Position, somebody.Radius * somebody.ScaleFactor * Trunk, from, chest) && Hides(body.GetBoundBox(), from, chest);

    /// <summary>Wings, tails and blades make the box far broader than what hides somebody, and who stands behind the player hides nothing of him.</summary>
    private static bool IsOnTheWay(Vector3 place, float breadth, Vector3 from, Vector3 chest)
    {
        var (way, step) = (new Vector2(chest.X - from.X, chest.Z - from.Z), new Vector2(place.X - from.X, place.Z - from.Z));
        var length = way.Length();
        var aside = MathF.Abs(way.X * step.Y - way.Y * step.X);
        return Vector2.Dot(way, step) <= length * length && aside <= length * (breadth + Shoulders);
    }

    /// <summary>Whether a body lies across the way from the camera to the player.</summary>
    private static bool Hides(Bounds body, Vector3 from, Vector3 chest) => (body with { Extents = body.Extents * FullPart }).IsCrossedBy(from, chest);

    private struct HidingBody(Component body)
    {
        public readonly Component Body = body;
        public float Alpha = 1;
        public bool IsInTheWay = true;

        /// <summary>It serves somebody else once a fallen one is gone.</summary>
        private CharacterRootPart? _figure;

        /// <summary>What would still be seen of somebody who is not, such as a shadow.</summary>
        private Renderer[]? _rest;

        public void Show()
        {
            if (Body is Guardian guardian && guardian) guardian.Fade(Alpha);
            else if (Body is Commander somebody && somebody && somebody.Part != _figure)
            {
                if (_figure) _figure.Fade(1);
                _figure = somebody.Part;
            }
            if (_figure) _figure.Fade(Alpha);
            ShowRest();
        }

        private void ShowRest()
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
