namespace Game;

/// <summary>Decides what a return code means to the caller and what the player sees of it.</summary>
public static class NetworkException
{
    /// <summary>True when the request failed. The player is told, except of failures that are none of his business.</summary>
    public static bool PacketErrCheck(eSERVER_ERROR rtn) => rtn == eSERVER_ERROR.FAILURE_IGNORE || PacketErrCheck(null, rtn);

    /// <summary>The same for a caller that caught an exception: with a successful code the exception is the failure.</summary>
    public static bool PacketErrCheck(Exception? excb, eSERVER_ERROR rtn)
    {
        switch (rtn)
        {
            case eSERVER_ERROR.SUCCESS:
                if (excb != null) Log.Error(excb.ToString());
                return excb != null;
            case eSERVER_ERROR.QUICK_MATCHING_CANCELED:
                return true;
            default:
                Global.UIManager.OpenMsgPopup((int)rtn);
                return true;
        }
    }

    public static bool PacketExceptionCheck(Exception? excb) => excb != null;

    public static string ExceptionToString(Exception ex) => ex.Message;
}
