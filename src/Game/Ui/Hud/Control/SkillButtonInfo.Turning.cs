/*
 * Turns the icon over when a slot changes its skill, as a routine spread over several frames.
 * PlayChangeFX starts ChangeFX, which moves and flips the icon, swaps the sprite on the way and
 * slides it back; StopChangeFX cuts that short. IsEnabled is shared with the frame drawing, which
 * blanks the button during the flip and resumes when the slide back begins, while IsChanging lasts
 * to the end.
 */
using System.Collections;
using System.Numerics;

namespace Game;

// The icon turns over when another skill comes.
public partial class SkillButtonInfo
{
    private const float ChangeSeconds = 0.2f;

    /// <summary>From here on the icon is seen from its other side.</summary>
    private const float OtherSideDegrees = 50;

    private static readonly Vector3 s_changeWay = new(-15, 15, 0);
    private static readonly Quaternion s_changeTilt = Rotation.AroundAxis(Vector3.UnitZ, 45);

    [Authored] private Curve changeCurve = Curve.Linear;

    private Routine? _changeRoutine;

    /// <summary>The icon is just turning into another one.</summary>
    public bool IsChanging { get; private set; }

    public void PlayChangeFX(Sprite? icon, float duration)
    {
        // A request during a running turn starts no second one, so two routines never move the
        // same icon.
        if (!IsChanging && Owner.Active) _changeRoutine = StartRoutine(ChangeFX(icon, duration));
        else if (!IsChanging) skillIconImage.Sprite = icon;
    }

    /// <summary>Puts the icon back where it belongs, and the button shows its skill again.</summary>
    public void StopChangeFX()
    {
        if (!IsChanging) return;
        StopRoutine(_changeRoutine);
        EndChange();
        // EndChange restores the place and the flags but not the rotation, which a routine cut
        // short can leave tilted.
        skillIconImage.Transform.LocalRotation = Quaternion.Identity;
    }

    public IEnumerator ChangeFX(Sprite? icon, float duration)
    {
        var image = skillIconImage.Transform;
        (IsEnabled, IsChanging) = (false, true);
        var start = image.LocalPosition;
        for (var time = 0f; time <= duration; time += Clock.Delta)
        {
            var degrees = time / duration * 180;
            image.LocalPosition = start + s_changeWay * Eased(time / duration);
            image.LocalRotation = s_changeTilt * Rotation.AroundAxis(-Vector3.UnitX, degrees);
            // In a turn of 0.2 seconds this point is passed after about 0.056 seconds.
            if (degrees > OtherSideDegrees) skillIconImage.Sprite = icon;
            yield return null;
        }
        image.LocalRotation = Quaternion.Identity;
        yield return Wait.Seconds(duration * 0.1f);

        IsEnabled = true;
        var from = image.LocalPosition;
        // Takes half the duration; the last step may fall short of the goal, so EndChange sets the
        // exact place.
        for (var time = 0f; time <= duration / 2; time += Clock.Delta)
        {
            image.LocalPosition = Vector3.Lerp(from, Vector3.Zero, Eased(time / (duration / 2)));
            yield return null;
        }
        skillActiveObj.SetActive(true);
        EndChange();
    }

    private void EndChange()
    {
        (IsEnabled, IsChanging) = (true, false);
        skillIconImage.Transform.LocalPosition = Vector3.Zero;
    }

    private float Eased(float time) => Math.Clamp(changeCurve.At(time), 0, 1);
}
