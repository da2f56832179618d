/*
 * Hooks itself to one callback of a UINumberValue, for the number or for its limit, and shows or
 * hides the object at each change.
 */
using Engine.UI;

namespace Game;

/// <summary>Hides an object while a number is 0.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UINumberZeroHide : UIComponent
{
    [Authored] private SceneObject? _objHide;
    [Authored] private UINumberValue? _numberValue;
    [Authored] private DetectType _detectType;

    public enum DetectType
    {
        Value = 0,
        LimitValue = 1,
    }

    protected override void OnCreated()
    {
        if (_numberValue == null) _numberValue = GetComponent<UINumberValue>();
        if (_numberValue == null) return;
        // This assignment replaces whatever callback was set there before.
        if (_detectType == DetectType.Value) _numberValue.onChangeValueCallback = Follow;
        else _numberValue.onChangeLimitValueCallback = Follow;
        // The callback tells only of changes, so the present number is applied once by hand.
        Follow(_detectType == DetectType.Value ? _numberValue.numberValue : _numberValue.limitValue);
    }

    private void Follow(long number) => _objHide.Show(number != 0);
}
