namespace Game;

/// <summary>A widget that fills the screen.</summary>
public partial class UIScene : UIWidget
{
    public virtual void SetTab(int index) => Unbuilt.Tell();

    public virtual void SetDivisionDataSheet(string sheetName) => Unbuilt.Tell();
}
