using System.Globalization;
using DB;

namespace Game;

/// <summary>Measures how long players take for what. No service hears it on a desktop: the developer log gets the names of the events.</summary>
public sealed partial class AnalyticsManager : GlobalManager<GameManagerSetting>
{
    private const string PlayTime = "플레이 타임", UserLevel = "유저레벨", Class = "클래스";

    private DateTime _startTime;
    private bool _isLog;
    private eWorldType _worldType = eWorldType.NONE;

    /// <summary>When the measured run, or the visit to the forge, began.</summary>
    private DateTime _contentsStartTime;
    private int _contentsIdx;

    /// <summary>Where events go, with their values.</summary>
    public Action<string, (string Name, object Value)[]> Output { get; set; } = static (name, _) => Log.Info($"Event {name}");

    private static DB.game.t_character Character => RecordHost.Player.character;

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("AnalyticsManager");
        _startTime = NetworkDevice.Now;
        _isLog = Setting.AnalyticsLog;
    }

    public override void OnAppEnd()
    {
        Send("종료 분석", (PlayTime, Since(_startTime)));
        DestroyRootObject();
    }

    public void CustomEvent(string eventName, object val) => Send(eventName, (eventName, val));

    /// <summary>A run through some content begins; one that is still measured is forgotten.</summary>
    public void SetContentStart(eWorldType worldType, int idx)
    {
        if (_isLog) (_worldType, _contentsIdx, _contentsStartTime) = (worldType, idx, NetworkDevice.Now);
    }

    public void SetContentEnd()
    {
        if (_worldType == eWorldType.NONE) return;
        Send(_worldType.ToString(), ("ID", _contentsIdx), (UserLevel, Character.level), ("클리어타임", Since(_contentsStartTime)), (Class, Character.class_type.ToString()));
        _worldType = eWorldType.NONE;
    }

    public void SmithStart()
    {
        if (_isLog) _contentsStartTime = NetworkDevice.Now;
    }

    public void SmithEnd() => Send("대장간", (UserLevel, Character.level), ("체류시간", Since(_contentsStartTime)));

    public void QuestStart(int idx)
    {
        if (_isLog) Preferences.SetString(QuestKey(idx), NetworkDevice.Now.Ticks.ToString(CultureInfo.InvariantCulture));
    }

    public void QuestEnd(int idx)
    {
        if (!long.TryParse(Preferences.GetString(QuestKey(idx)), CultureInfo.InvariantCulture, out var ticks)) return;
        Send("퀘스트", ("QuestID", idx), (UserLevel, Character.level), ("소요시간", Since(new DateTime(ticks))), (Class, Character.class_type.ToString()));
    }

    private static string QuestKey(int id) => $"Quest_{id}";

    /// <summary>Whole days do not show.</summary>
    private static string Since(DateTime start) => (NetworkDevice.Now - start).ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);

    private void Send(string name, params (string Name, object Value)[] values)
    {
        if (_isLog) Output(name, values);
    }
}
