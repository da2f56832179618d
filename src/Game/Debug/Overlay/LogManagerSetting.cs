using Engine.Text;

namespace Game;

/// <summary>What the developers' overlay shows; nothing of it, until a developer asks.</summary>
public sealed partial class LogManagerSetting : ManagerSetting
{
    public LOG_TYPE initialLogType = LOG_TYPE.INGAME;
    [Waiting("The log takes the font of all screens.")]
    public Font? logFont;
    public bool showBasicInfo;

    /// <summary>Collects lines; other parts tell more of what they do then.</summary>
    public bool showLogInfo;

    public bool showLogTime = true;
    public bool showMenuButton;
    public bool showDetailBattleInfo;

    /// <summary>Adds buttons to the developers' menu.</summary>
    public OnDrawExtraMenuGUI? OnDrawExtraMenuGUI { get; set; }

    /// <summary>Adds buttons to the row at the top.</summary>
    public OnDrawExtraMenuGUI? OnDrawSkillTestGUI { get; set; }
}
