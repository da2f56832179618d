namespace Game;

/// <summary>The way from the program's start through sign-in and lobby into the world.</summary>
public sealed partial class QXLoginManager : GlobalManager<QXLoginManagerSetting>
{
    /// <summary>False keeps the login from starting by itself.</summary>
    public static bool enabled { get; set; } = true;

    public QXLoginSequence loginSequence { get; } = new();

    /// <summary>What the login asks of a phone's system.</summary>
    public IPhone Phone { get; set; } = new Desktop();

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("LoginManager");
        if (!enabled) return;
        Scenes.Activated += StartAgain;
        loginSequence.Initialize();
    }

    public override void OnUpdate(float deltaTime)
    {
        if (enabled) loginSequence.Update(deltaTime);
    }

    public override void OnAppEnd()
    {
        Scenes.Activated -= StartAgain;
        DestroyRootObject();
    }

    /// <summary>A player who is led back to the version check goes the whole way again.</summary>
    private void StartAgain((Scene Scene, SceneMode Mode) loaded)
    {
        if (loaded.Scene.Name == nameof(EUIScene.AppVerifying) && loginSequence.currentTask is null) loginSequence.Initialize();
    }
}
