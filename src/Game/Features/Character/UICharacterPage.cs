namespace Game;

/// <summary>A page about the character without anything of its own. Nothing opens it: <see cref="UIInventoryCharPage"/> shows characters.</summary>
public sealed partial class UICharacterPage : UIScene
{
    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
    }
}
