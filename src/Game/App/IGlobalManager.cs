namespace Game;

/// <summary>What the root object asks of every manager that lives as long as the program.</summary>
public interface IGlobalManager
{
    void OnUpdate(float deltaTime);

    void OnLateUpdate(float deltaTime);

    void OnFixedUpdate(float deltaTime);

    void OnAppStart(ManagerSetting? managerSetting);

    void OnAppFocus(bool focused);

    void OnAppPause(bool paused);

    void OnAppEnd();

    void OnLevelStart();

    void OnLevelEnd();
}
