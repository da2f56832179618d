using Bench.RpcPeer;
using Rpc.Sample;

// Serves until its input ends; prints the address first.
if (args is ["grpc"]) await GrpcServer.Run(EchoServer.FreePort());
else EchoServer.Run();
