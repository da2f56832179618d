/*
 * Names an endpoint's transport; its text form prints these member names, as in "tcp:".
 */
namespace ZozivuVIR;

public enum SocketType
{
    tcp = 0,
    udp = 1,
}
