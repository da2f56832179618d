using Engine.UI;

namespace Game;

/// <summary>A field that hides what is typed where it is a password.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ExtendInputField : InputField
{
    public bool Ispasswordtype;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Ispasswordtype) Accepts = InputKind.Password;
    }
}
