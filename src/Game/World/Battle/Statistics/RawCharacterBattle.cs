using System.Xml.Serialization;

namespace BattleStatistics;

public sealed class RawCharacterBattle
{
    public int PhyscialAttackPower;

    // The programs that read these files know the element so.
    [XmlElement("PHysicalDefence")] public int PhysicalDefence;
    public int MagicalAttackPower;
    public int MagicalDefence;
    public float CriticalAttackPossibility;
    public int OriginalBaseMaxHealthPoint;
    public int MaxGroggyHealthPoint;
    [XmlElement("MaxEnergyPoint")] public float MaxRagePoint;
}
