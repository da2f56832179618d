/// <summary>When the period of a title ends.</summary>
public enum eTitlePeriodEndType : byte
{
    None = 0,
    DayEnd = 10,
    WeekEnd = 20,
    MonthEnd = 30,
    QuaterEnd = 40,
    YearEnd = 50,
}
