namespace Game;

public partial class UIBaseBattlePage
{
    /// <summary>Fills a bar for some seconds.</summary>
    public void AddProgressBar(float sustainTime) => Unbuilt.Tell();
}
