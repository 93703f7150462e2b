/*
 * Keeps copies of motions and touch contacts that stay valid after their source has changed. A
 * record is filled by one of the two Copy methods, from a live motion or from another record, and
 * is then read through its getters. A live motion's pointers pass through MultiTouch, which
 * replaces missing values with 0. TouchPoint ties a contact to the area it began on and is filled
 * in one step by Init.
 */
namespace moriv.vanta.surface;

public abstract partial class SurfaceBase
{
    /// <summary>A surface's own copy of a motion. Its arrays are reused while the pointer count stays the same.</summary>
    public sealed class MotionEventRecord
    {
        /// <summary>
        /// Only the action carries this mark, so it alone decides whether a record holds a motion.
        /// </summary>
        private const int Empty = -1;

        private readonly MultiTouch multiTouch_ = new();

        private int action = Empty;
        private float x, y;
        private float deltaX, deltaY, deltaTime;
        private int pointerCount;
        /// <summary>
        /// The three arrays are created together and indexed by pointer: two floats each for
        /// position, three for movement and time. Pointer 2 has its position at 4 and 5 and its
        /// deltas at 6, 7 and 8.
        /// </summary>
        private int[]? pointerIds;
        private float[]? pointerPos;
        private float[]? pointerDelta;
        private bool isMousePointer, isWheel;

        public bool IsEmpty() => action == Empty;

        /// <summary>
        /// The other fields keep their old values, so check IsEmpty before trusting a getter. The
        /// arrays stay for the next Copy.
        /// </summary>
        public void Clear() => action = Empty;

        /// <summary>Copies a motion; a finger's main position moves by the surface's touch offset.</summary>
        public void Copy(SurfaceBase surface, MotionEvent evt)
        {
            action = evt.GetAction();
            isMousePointer = evt.IsMousePointer();
            isWheel = evt.isWheel;
            x = evt.GetX();
            // Only this main position gets the offset; the per-pointer positions below are copied
            // as they come, so GetY() and GetY(0) can differ for a finger.
            y = evt.GetY() + (isMousePointer ? 0 : surface.GetTouchOffset());
            deltaX = evt.GetDeltaX();
            deltaY = evt.GetDeltaY();
            deltaTime = evt.GetDeltaTime();

            multiTouch_.Set(evt);
            pointerCount = multiTouch_.GetPointerCount();
            // The length of the id array stands for all three. It must match exactly, so going
            // from two pointers to one allocates again.
            if (pointerIds is null || pointerIds.Length != pointerCount)
            {
                pointerIds = new int[pointerCount];
                pointerPos = new float[2 * pointerCount];
                pointerDelta = new float[3 * pointerCount];
            }

            for (int i = 0; i < pointerCount; i++)
            {
                pointerIds[i] = multiTouch_.GetPointerId(i);
                pointerPos![2 * i] = multiTouch_.GetX(i);
                pointerPos[2 * i + 1] = multiTouch_.GetY(i);
                pointerDelta![3 * i] = multiTouch_.GetDeltaX(i);
                pointerDelta[3 * i + 1] = multiTouch_.GetDeltaY(i);
                pointerDelta[3 * i + 2] = multiTouch_.GetDeltaTime(i);
            }
        }

        /// <summary>
        /// The source's y already contains the touch offset, so it is taken over unchanged; adding
        /// the offset here would shift it twice.
        /// </summary>
        public void Copy(SurfaceBase surface, MotionEventRecord evt)
        {
            action = evt.action;
            x = evt.x;
            y = evt.y;
            deltaX = evt.deltaX;
            deltaY = evt.deltaY;
            deltaTime = evt.deltaTime;
            isMousePointer = evt.isMousePointer;
            isWheel = evt.isWheel;
            pointerCount = evt.pointerCount;
            // Contents are copied, not references, so refilling the source later leaves this
            // record as it is.
            CopyArray(evt.pointerIds, ref pointerIds);
            CopyArray(evt.pointerPos, ref pointerPos);
            CopyArray(evt.pointerDelta, ref pointerDelta);
        }

        public int GetAction() => action;

        public float GetX() => x;

        public float GetY() => y;

        public float GetDeltaX() => deltaX;

        public float GetDeltaY() => deltaY;

        public float GetDeltaTime() => deltaTime;

        public bool IsMousePointer() => isMousePointer;

        public bool IsWheel() => isWheel;

        public int GetPointerCount() => pointerCount;

        /// <summary>
        /// The indexed getters need a record that has been filled, and an index from 0 to
        /// GetPointerCount() - 1.
        /// </summary>
        public int GetPointerId(int pointerIndex) => pointerIds![pointerIndex];

        public float GetX(int index) => pointerPos![2 * index];

        public float GetY(int index) => pointerPos![2 * index + 1];

        public float GetDeltaX(int index) => pointerDelta![3 * index];

        public float GetDeltaY(int index) => pointerDelta![3 * index + 1];

        public float GetDeltaTime(int index) => pointerDelta![3 * index + 2];

        private static void CopyArray<T>(T[]? source, ref T[]? target)
        {
            // A source that was never filled has a pointer count of 0, so the target may keep its
            // old arrays unread.
            if (source is null)
                return;

            if (target is null || target.Length != source.Length)
                target = new T[source.Length];
            Array.Copy(source, target, source.Length);
        }

        /// <summary>Reads a motion's pointers; a value that the motion lacks reads as 0.</summary>
        public sealed class MultiTouch
        {
            /// <summary>
            /// Refers to the live motion rather than a copy; Set must come before any read.
            /// </summary>
            private MotionEvent event_ = null!;

            public void Set(MotionEvent evt) => event_ = evt;

            public int GetPointerCount() => event_.GetPointerCount();

            public int GetPointerId(int index) => event_.GetPointerId(index);

            public float GetX(int index) => Read(event_.pointerPos, 2 * index);

            public float GetY(int index) => Read(event_.pointerPos, 2 * index + 1);

            public float GetDeltaX(int index) => Read(event_.pointerDelta, 3 * index);

            public float GetDeltaY(int index) => Read(event_.pointerDelta, 3 * index + 1);

            public float GetDeltaTime(int index) => Read(event_.pointerDelta, 3 * index + 2);

            /// <summary>
            /// The cast to uint turns a negative index into a huge one, so a single comparison
            /// covers both ends. Index 5 in an array of 4 gives 0.
            /// </summary>
            private static float Read(float[]? values, int index) =>
                values is not null && (uint)index < (uint)values.Length ? values[index] : 0;
        }
    }

    /// <summary>A remembered contact between the pointer and one touch area: where it began there, in local units, and
    /// the base from which grid drags are measured.</summary>
    public sealed class TouchPoint
    {
        public long key;
        public int id;
        public int value;
        public float x, y;
        public float dragBaseX, dragBaseY;
        /// <summary>
        /// While this point is in a surface's start or last list, BeginTouchRegist locks the area
        /// through it, so the area is not handed out again during the touch.
        /// </summary>
        public TouchComponent component = null!;

        /// <summary>
        /// Sets every field, so a reused point carries nothing over. The drag base starts at the
        /// touch position, and id and value are taken from the key so that the three agree.
        /// </summary>
        public void Init(long key, float x, float y, TouchComponent component)
        {
            this.key = key;
            id = TouchComponent.GetId(key);
            value = TouchComponent.GetValue(key);
            this.x = dragBaseX = x;
            this.y = dragBaseY = y;
            this.component = component;
        }
    }
}
