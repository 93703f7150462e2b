using System.Runtime.ExceptionServices;
using System.Threading;

namespace moriv.vanta.ui;

public abstract partial class IApplication
{
    /// <summary>One queued task; its outcome is complete once <see cref="finished"/> is set.</summary>
    public sealed class MethodTask
    {
        public readonly UIMethod? method1;
        public readonly ThreadStart? method2;
        public Exception? error;
        public volatile bool finished;
        public object? result;

        public MethodTask(UIMethod method) => method1 = method;

        public MethodTask(ThreadStart method) => method2 = method;

        public override string ToString() => (method1 ?? (Delegate)method2!).ToString()!;

        /// <summary>Runs the task and wakes who waits for it; a failure is kept, not thrown.</summary>
        internal void Run()
        {
            try
            {
                if (method1 is not null)
                    result = method1();
                else
                    method2!();
            }
            catch (Exception e)
            {
                error = e;
            }

            Finish();
        }

        /// <summary>Ends the task without running it.</summary>
        internal void Fail(Exception reason)
        {
            error = reason;
            Finish();
        }

        /// <summary>Blocks until the task has run, then gives its result or throws what it threw.</summary>
        internal object? Await()
        {
            lock (this)
            {
                while (!finished)
                    Monitor.Wait(this);
            }

            if (error is not null)
                ExceptionDispatchInfo.Throw(error);
            return result;
        }

        private void Finish()
        {
            lock (this)
            {
                finished = true;
                Monitor.PulseAll(this);
            }
        }
    }
}
