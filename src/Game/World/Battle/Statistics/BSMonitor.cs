using System.Text;
using System.Xml;
using System.Xml.Serialization;

namespace BattleStatistics;

/// <summary>
/// Records one battle for those who balance it: who took part, what each did when. Events may be reported from any thread. The end writes
/// an XML file.
/// </summary>
public sealed class BSMonitor
{
    /// <summary>What an event is called that nobody records.</summary>
    public const uint NoEvent = uint.MaxValue;

    private const string Ending = ".k41.xml";

    private readonly Lock _ThisLock = new();
    private readonly RawXmlRoot _xmlRoot = new();
    private readonly string _FilePath;
    private readonly DateTime _StartTime = DateTime.Now;
    private uint _EventUId;
    private bool _HasBegun;

    public BSMonitor(string gameName, string dirPath)
    {
        Directory.CreateDirectory(dirPath);
        _FilePath = Path.Combine(dirPath, gameName + Ending);
    }

    private double Elapsed => (DateTime.Now - _StartTime).TotalMilliseconds * 0.001;

    public void BeginMonitoring(RawFileHeader fileHeader, RawLevelInfo levelInfo, List<int> characterIdList)
    {
        lock (_ThisLock)
        {
            levelInfo.NumberOfCharacters = characterIdList.Count;
            (_xmlRoot.FileHeader, _xmlRoot.LevelInfo) = (fileHeader, levelInfo);
            foreach (var id in characterIdList) _xmlRoot.AddCharacterInfo(new RawCharacterInfo { Id = id });
            _HasBegun = true;
        }
    }

    /// <summary>Writes all that was recorded so far.</summary>
    public void EndMonitoring()
    {
        lock (_ThisLock)
        {
            if (!_HasBegun) return;
            using var writer = XmlWriter.Create(_FilePath, new XmlWriterSettings { Indent = true, Encoding = new UTF8Encoding(false) });
            new XmlSerializer(typeof(RawXmlRoot)).Serialize(writer, _xmlRoot);
        }
    }

    /// <summary>Answers the number by which the event is ended.</summary>
    public uint BeginEvent(EventType type, int characterId, int targetCharacterId, string name, string value)
    {
        lock (_ThisLock)
        {
            if (!_HasBegun) return NoEvent;
            var id = _EventUId++;
            _xmlRoot.AddEvent(characterId, new RawBeginEvent
            {
                EventId = id,
                Type = type,
                Time = Elapsed,
                Name = name,
                Value = value,
                TargetCharacterId = targetCharacterId,
            });
            return id;
        }
    }

    public void EndEvent(uint eventId, int characterId)
    {
        lock (_ThisLock)
            if (_HasBegun) _xmlRoot.AddEvent(characterId, new RawEndEvent { BeginEventId = eventId, Time = Elapsed });
    }

    /// <summary>For what takes no time.</summary>
    public void BeginEndEvent(EventType type, int characterId, int targetCharacterId, string name, string value)
    {
        if (_HasBegun) EndEvent(BeginEvent(type, characterId, targetCharacterId, name, value), characterId);
    }

    public void SetPhase(int characterId, string phaseName)
    {
        lock (_ThisLock)
            if (_HasBegun) _xmlRoot.SetPhase(characterId, phaseName);
    }

    /// <summary>Begins a pattern of the character's present phase.</summary>
    public void SetPattern(int characterId, string patternName)
    {
        lock (_ThisLock)
            if (_HasBegun) _xmlRoot.SetPattern(characterId, patternName);
    }

    /// <summary>The character's record, for the caller to fill.</summary>
    public RawCharacterInfo? GetCharacterInfo(int characterId) => _HasBegun ? _xmlRoot.GetCharacterInfo(characterId) : null;
}
