namespace OutGame;

/// <summary>Four guardians to be made into one.</summary>
[Wire]
public partial struct GuardianComposeInfo
{
    public GuardianUid GuardianUID_01;
    public GuardianUid GuardianUID_02;
    public GuardianUid GuardianUID_03;
    public GuardianUid GuardianUID_04;
}
