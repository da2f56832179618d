/// <summary>How a skill is used.</summary>
public enum eSkillUseType : byte
{
    Normal = 0,
    Call = 20,
    Charging = 30,
    ChargingStack = 31,
    Develop = 50,
    Channeling = 60,
}
