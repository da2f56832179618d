using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Tells how long it still takes until the servers lead everybody out of a mine.</summary>
internal struct MineWarExit(int text)
{
    private int _shownSeconds = -1;

    public void Show(TextGraphic message)
    {
        var seconds = Math.Max(0, (int)(GuildManager.MineWarInfo._autoExitTime - NetworkDevice.Now).TotalSeconds);
        if (seconds != _shownSeconds) message.SetText(text, _shownSeconds = seconds);
    }
}
