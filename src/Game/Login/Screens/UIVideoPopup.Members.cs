namespace Game;

/// <summary>Shows a short film over the present screen.</summary>
public partial class UIVideoPopup : UIWidget
{
    public void Init(string path) => Unbuilt.Tell();
}
