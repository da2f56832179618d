using UIExtension;

namespace Game;

// What becomes of the player when a template is missing or damaged.
public sealed partial class UIManager
{
    private const int DataUnreadable = 1010;

    private readonly HashSet<string> _lost = [];

    /// <summary>Before the sign-in every screen is needed: without one the player would wait for ever.</summary>
    private static bool IsStarting => !Global.LoginManager.loginSequence.IsTasksCompleted;

    /// <summary>Names the widget to the player, once.</summary>
    private void TellLost(string typeName)
    {
        if (!_lost.Add(typeName)) return;
        Log.Error($"None Widget UIName[{typeName}]");
        var text = TextExtension.GetLgoinMessageText(DataUnreadable, typeName);
        // The texts may not be there yet.
        SystemMessage.Show(text.Length > 0 ? text : $"The game data cannot be read: {typeName}", static () =>
        {
            if (IsStarting) Host.Current.Quit();
        });
    }
}
