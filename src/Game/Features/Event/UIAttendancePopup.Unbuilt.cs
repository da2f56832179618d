namespace Game;

/// <summary>The days of the month on which the player was here.</summary>
public partial class UIAttendancePopup : UIPopup
{
    public static bool IsRemainRewardAttendance() => Unbuilt.Answer(false);
}
