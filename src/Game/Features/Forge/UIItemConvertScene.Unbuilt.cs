namespace Game;

/// <summary>Makes items of others.</summary>
public partial class UIItemConvertScene : UIScene
{
    /// <summary>Somebody has made one of an item of which there are only so many.</summary>
    public void SetNeedRefreshCount(int itemConvertID) => Unbuilt.Tell();
}
