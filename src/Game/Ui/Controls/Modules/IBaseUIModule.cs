namespace Game;

/// <summary>A piece of a screen, which the screen shows, refreshes, hides and gives up.</summary>
public interface IBaseUIModule
{
    void OnEnterModule();

    void OnExitModule();

    void OnRefreshModule();

    void OnDestroyModule();
}
