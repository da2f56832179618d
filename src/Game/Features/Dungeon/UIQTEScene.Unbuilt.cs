namespace Game;

/// <summary>The moment in which all have to press at once.</summary>
public partial class UIQTEScene : UIScene
{
    public void OnStartQTE(int bossNetworkSceneId, DateTime endTime) => Unbuilt.Tell();

    public void OnSignaled(int networkSceneId) => Unbuilt.Tell();

    public void OnEndQTE(bool isSuccess) => Unbuilt.Tell();

    public void SetResultCount(int nCount) => Unbuilt.Tell();
}
