namespace TBL.EventCalendar;

[TableFile(typeof(Event), typeof(Coupon), typeof(Rival))]
public sealed partial class Loader;
