/*
 * SetData fixes the ends and the speed, OnEnabled writes the starting number, and OnFrame adds
 * time multiplied by speed until the final number is reached. The speed depends on the final
 * number alone: 0 to 300 rises by 450 a second.
 */
using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>Counts a number up in the label beside it, in two thirds of a second.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class PlayTextAction : UIComponent
{
    private TextGraphic? text;
    private float _initValue;
    private int _finalValue;
    private float delta;

    public void SetData(int initValue, int finalValue)
    {
        _initValue = initValue;
        _finalValue = finalValue;
        delta = finalValue * 1.5f;
    }

    protected override void OnCreated() => text = GetComponent<TextGraphic>();

    protected override void OnEnabled()
    {
        // Zero is written by hand because the "#,###" format gives an empty text for it.
        if (text) text.Text = _finalValue == 0 ? "0" : Format(_initValue);
    }

    protected override void OnFrame()
    {
        if (text == null || _initValue >= _finalValue) return;
        _initValue = MathF.Min(_initValue + Clock.Delta * delta, _finalValue);
        text.Text = Format(_initValue);
    }

    private static string Format(float value) => value.ToString("#,###", CultureInfo.InvariantCulture);
}
