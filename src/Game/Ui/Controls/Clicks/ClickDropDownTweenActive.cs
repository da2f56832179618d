using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Opens a list with the toggle beside it: the arrow turns and the list slides in.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ClickDropDownTweenActive : UIComponent
{
    private const float REVERSE_ROTATION = 180;

    /// <summary>The arrow.</summary>
    public Image? imageDropDown;
    public SceneObject[] goActiveArray = [];

    /// <summary>The tweens below it slide the list in.</summary>
    public ScrollView? scrollTween;

    private bool toggleOn = true;

    public void SetDropDownActive(bool isOn)
    {
        if (isOn == toggleOn || imageDropDown == null) return;
        toggleOn = isOn;
        imageDropDown.Transform.LocalEulerAngles = new Vector3(0, 0, isOn ? REVERSE_ROTATION : 0);
        if (isOn) goActiveArray.Show(true);
        if (scrollTween)
        {
            foreach (var tween in scrollTween.Owner.GetComponentsInChildren<TweenAnchoredPosition>())
            {
                tween.Rewind();
                if (isOn) tween.Play();
                else tween.ShowStart();
            }
        }
        if (!isOn) goActiveArray.Show(false);
    }

    protected override void OnCreated()
    {
        if (GetComponent<Toggle>() is not { } toggle) return;
        toggle.OnValueChanged.Set(SetDropDownActive);
        SetDropDownActive(false);
    }
}
