namespace Game;

/// <summary>Asks for consent to the terms of service.</summary>
public partial class UITermsOfServiceScene : UIScene, IStartupScene
{
    /// <summary>Hears whether the player agreed to everything that is needed.</summary>
    public Action<bool>? confirmCallback { get; set; }
}
