/*
 * Pairs an encouragement amount with the Button on the same object, looked up once at creation.
 */
using Engine.UI;

namespace Game;

/// <summary>Adds so many encouragements at once.</summary>
public sealed partial class UIGuardianFestival_EncourageButton : UIComponent
{
    public int encourageAmount;

    public Button button { get; private set; } = null!;

    protected override void OnCreated() => button = GetComponent<Button>()!;
}
